import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { rankedPieces } from '#common/ranking/ArenaClothesTypeList';
import type { RoleHeadCom } from '#common/widgets/heads/RoleHeadCom';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { updateAvatarDbData } from '#core/utils/dressing';
import type { Group, Image, Label, List, TabBar } from '#engine';
import type { Actor, Suit } from '#proto/gen/arena';

/** What `OutfitPanels` of #skins/ranking lays out, and the tabs of the two themes. */
export interface OutfitParts {
  grpPosition: Group;
  labRoleName: Label;
  roleHeadCom: RoleHeadCom;
  labStrength: Label;
  labStrength1: Label;
  imgTheme: Image;
  tabBar2: TabBar;
  listSubdivType: List;
  guardHeartList: List;
}

const SIZE = 0.92;

/** Somebody on the ladder, and her two outfits. */
export class OutfitPanel {
  private readonly avatar: AvatarDBEffect;
  /** What each outfit is worth for its theme. */
  private attrs: number[] = [];

  constructor(private readonly parts: OutfitParts) {
    this.avatar = newAvatar({ scaleX: SIZE, scaleY: SIZE });
  }

  /** As she goes for the first theme; nobody stands there without an actor. */
  dress(actor: Actor | null): void {
    this.parts.grpPosition.visible = actor !== null;
    this.wear(actor?.attr?.suitList[0]);
  }

  private wear(suit: Suit | undefined): void {
    if (!suit) return;
    updateAvatarDbData(this.avatar.avatarDBData, suit.clothesList.map(({ id }) => id).filter(Boolean));
    if (!this.avatar.parent) this.parts.grpPosition.addChild(this.avatar);
  }

  /** Her name, and what her outfits are worth. The words stand above the first of them. */
  show(actor: Actor, themes: readonly number[]): void {
    const { labRoleName, roleHeadCom, labStrength, tabBar2 } = this.parts;
    labRoleName.text = actor.name;
    roleHeadCom.data = { actorId: actor.actorId, head: actor.head || 0, headFrame: actor.headFrame };
    roleHeadCom.touchEnabled = false;
    this.attrs = strengthsOf(actor, themes);
    const sum = this.attrs.reduce((all, strength) => all + strength, 0);
    labStrength.text = formatLang(App._T.find('ArenaTips2'), sum);
    tabBar2.selectedIndex = 0;
    this.sortTab(actor, themes);
  }

  /** The outfit of the open tab. */
  sortTab(actor: Actor, themes: readonly number[]): void {
    const { tabBar2, imgTheme, labStrength1, listSubdivType, guardHeartList } = this.parts;
    const tab = Math.max(0, tabBar2.selectedIndex);
    const theme = themes[tab] ?? 1;
    const suits = actor.attr?.suitList ?? [];
    this.wear(suits.find(({ index }) => index === tab + 1));
    imgTheme.source = getClotheAttrIcon(theme);
    labStrength1.text = `${this.attrs[tab] ?? 0}`;
    UxUtils.setList(listSubdivType, rankedPieces(suits[tab]?.clothesList ?? [], theme));
    UxUtils.setList(guardHeartList, suits[tab]?.cardSlots ?? []);
  }

  release(): void {
    this.avatar.release();
  }
}

/** Her own attributes with all that each outfit adds to them. */
function strengthsOf({ attr }: Actor, themes: readonly number[]): number[] {
  return (attr?.suitList ?? []).map(({ clothesList, cardSlots }, i) => {
    const type = (themes[i] ?? 1) + 3;
    const valued = [...clothesList, ...cardSlots.flatMap(slot => [slot, ...slot.skillProps])];
    const values = valued.flatMap(({ propValues }) => propValues).filter(value => value.type === type);
    const own = ArenaConfHelp.getThemeAttrs(attr!.propValues)[type] ?? 0;
    return values.reduce((sum, { value }) => sum + value, own);
  });
}
