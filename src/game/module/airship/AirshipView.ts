import { ViewConf } from '#common/ViewConf';
import { AirshipConfHelp } from '#config/helpers/AirshipConfHelp';
import type { AirshipSkinConf } from '#config/rows/airship';
import { App } from '#core/App';
import { needClass } from '#core/findClass';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Button, Ev, type Group, type Label, type Parts } from '#engine';
import type { CUpdate } from '#proto/gen/airship';
import { AirshipModel } from './AirshipModel.ts';

const MIDDLE = -60;

export interface AirshipView extends Parts<'AirshipViewSkin'> {}

/** One kind of looks, through which the player turns. */
interface Row {
  label: Label;
  use: Button;
  shown: number;
  last(): number;
  rowOf(id: number): AirshipSkinConf | undefined;
  inUse(): number;
  owned(): readonly number[];
  choose(id: number): Partial<CUpdate>;
}

/** The player chooses how her airship looks, and what its banner says. */
export class AirshipView extends BaseUxView {
  private readonly airship = new (needClass('AirShipObj'))();
  private ship!: Row;
  private banner!: Row;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'AirshipViewSkin';
  }

  private get data() {
    return App.getModel('AirshipModel').data;
  }

  protected override initUI(): void {
    super.initUI();
    this.grpPreview.addChild(this.airship);
    this.airship.initPosition(MIDDLE, MIDDLE);
    this.ship = {
      label: this.labShip,
      use: this.btnShipUse,
      shown: this.data?.airshipSkinId ?? 1,
      last: () => AirshipConfHelp.maxAirshipId,
      rowOf: AirshipConfHelp.getAirshipConf,
      inUse: () => this.data?.airshipSkinId ?? 0,
      owned: () => this.data?.airshipSkinList ?? [],
      choose: airshipSkinId => ({ airshipSkinId }),
    };
    this.banner = {
      label: this.labBanner,
      use: this.btnBannerUse,
      shown: this.data?.bannerSkinId ?? 1,
      last: () => AirshipConfHelp.maxBannerId,
      rowOf: AirshipConfHelp.getBannerConf,
      inUse: () => this.data?.bannerSkinId ?? 0,
      owned: () => this.data?.bannerSkinList ?? [],
      choose: bannerSkinId => ({ bannerSkinId }),
    };
    const turns: [Button, Row, number][] = [
      [this.btnShipLeft, this.ship, -1],
      [this.btnShipRight, this.ship, 1],
      [this.btnBannerLeft, this.banner, -1],
      [this.btnBannerRight, this.banner, 1],
    ];
    for (const [button, row, step] of turns) this.addTouchEvent(button, () => this.turn(row, step));
    for (const row of [this.ship, this.banner]) this.addTouchEvent(row.use, () => this.use(row));
    this.addTouchEvent(this.btnSave, this.saveText);
    this.addEvent(Ev.FOCUS_OUT, this.txtBanner, this.showText);
  }

  protected override addModelEvents(): void {
    App.getModel('AirshipModel').addEventListen(AirshipModel.ON_AIR_SHIP_DATA_CHANGED, this.show, this, true);
  }

  private show(): void {
    for (const row of [this.ship, this.banner]) this.showRow(row);
    this.showText();
    this.showPreview();
  }

  private showRow({ label, use, shown, rowOf, inUse, owned }: Row): void {
    label.text = rowOf(shown)?.name ?? '';
    const isUsed = shown === inUse();
    const text = (key: string) => App._T.find(key);
    if (isUsed) use.label = `${text('ALREADY')}${text('APPLY')}`;
    else use.label = text(owned().includes(shown) ? 'APPLY' : 'GETWAY');
    use.enabled = !isUsed;
  }

  /** After the last one comes the first. */
  private turn(row: Row, step: number): void {
    const next = row.shown + step;
    row.shown = next < 1 ? row.last() : next > row.last() ? 1 : next;
    this.show();
  }

  private use(row: Row): void {
    if (row.owned().includes(row.shown)) return this.save(row.choose(row.shown));
    const { skinId, name, desc, source, gainWayId } = row.rowOf(row.shown)!;
    App.ViewMgr.open(ViewConf.GainWayView, [{ num: skinId, name, desc, iconName: source, gainWayId }]);
  }

  private showText(): void {
    if (!this.txtBanner.text) this.txtBanner.text = this.data?.bannerContent ?? '';
  }

  private saveText(): void {
    const { text: bannerContent } = this.txtBanner;
    if (bannerContent !== this.data?.bannerContent) this.save({ bannerContent });
  }

  /** What she hasn't changed stays. */
  private save(change: Partial<CUpdate>): void {
    if (!this.data) return;
    const { airshipSkinId, bannerSkinId, bannerContent } = this.data;
    App.getCtrl('AirshipCtrl').saveAirshipData({ airshipSkinId, bannerSkinId, bannerContent, ...change });
  }

  @delayFrame(3)
  private showPreview(): void {
    this.airship.changeBannerText(this.data?.bannerContent ?? '');
  }
}
