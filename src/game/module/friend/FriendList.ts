import { seenText } from '#common/lastSeen';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import type { Actor } from '#proto/gen/friend';
import type { Member } from '#proto/gen/guild';

/** A friend, or an ally. */
export type Person = Actor | Member;

export const nameOf = (person: Person) => ('name' in person ? person.name : person.actorName);
export const leftAt = (person: Person) => ('logoutTime' in person ? person.logoutTime : person.offlineTime);

export const collectedText = ({ collectionCount }: Person) => formatLang('收集度:{0}', collectionCount);

/** Longer names are written smaller. */
const LONG = 10;

export interface FriendList extends Parts<'FriendListSkin'> {}

/** Somebody's window: there is light in it while she is at home. */
export class FriendList extends BaseItemRender<Person> {
  constructor() {
    super();
    this.skinName = 'FriendListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const person = this._data;
    if (!person) return;
    const { actorId, head, headFrame } = person;
    const isHere = !leftAt(person);
    const name = nameOf(person);
    this.roleCom.data = { actorId, head, headFrame };
    this.roleCom.alpha = isHere ? 1 : 0.72;
    this.labName.text = name;
    this.labName.size = [...name].length > LONG ? 20 : 24;
    this.labPro.text = collectedText(person);
    this.labTime.text = seenText(leftAt(person), '刚刚');
    this.labTime.bold = isHere;
    this.imgWindow.source = `assets/ui/places/friends/window_${isHere ? 'home' : 'away'}.png`;
  }
}
