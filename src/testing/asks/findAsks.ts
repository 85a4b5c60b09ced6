import { vi } from 'vitest';
import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { Button, type DisplayObject, stage, TextInput, ToggleButton } from '#engine';
import type { RequestEntry } from '#proto/ProtoMapEntry';
import { isInPassing, isQuestion } from '#proto/requestKinds';
import { placeOf, pointOn, takers } from '../reach.ts';
import type { Evening, Key, Visit } from './Evening.ts';

/** Taps that lead to a request, the first one in the window itself. */
export interface Ask {
  visit: Visit;
  path: readonly string[];
  request: RequestEntry;
}

/** They ask in the name of the window that has opened them. */
const DIALOGS: readonly Key[] = [
  'CommonTipsView',
  'ConfirmWin',
  'ConfirmBuyWin',
  'QuickBuyPanel',
  'QuickBuyPanelEx',
  'DiamondTipsView',
  'TimeSpeedUpTipsView',
  'TimeSpeedUpConfirmTipsView',
  'GuardHeartCarryTipsView',
  'WeifareMakeUpTipsView',
  'GiftMiniGameAd',
];
/** Rows are alike; but only some have something to give. */
const ROWS = 4;
/** So many taps may be needed before a button has something to do. */
const CHOICES = 3;
/** Some buttons show something before they ask. */
export const LATER = 1200;
/** A page, a dialog, its button. */
const DEEPEST = 4;

/** Everything in a window that asks the server for something. Nothing is sent meanwhile. */
export async function findAsks(evening: Evening, visit: Visit): Promise<Ask[]> {
  await evening.beginAnew();
  return new Search(evening, visit).explore([]);
}

class Search {
  private readonly asked: RequestEntry[] = [];
  private readonly known = new Set<string>();
  /** What has been tapped since the window opened; nothing when that has led elsewhere. */
  private at: string | null = null;
  /** What was tapped there without anything to see: rows that are chosen now. */
  private choices: string[] = [];

  constructor(
    private readonly evening: Evening,
    private readonly visit: Visit,
  ) {
    const { request } = App.Session;
    vi.spyOn(App.Session, 'request').mockImplementation((entry, ...others) => {
      if (isInPassing(entry) || isQuestion(entry)) Reflect.apply(request, App.Session, [entry, ...others]);
      else this.asked.push(entry);
    });
    vi.spyOn(App.Session, 'reLogin').mockImplementation(() => {});
  }

  explore(path: readonly string[]): Ask[] {
    this.go(path);
    /** Of what asked for nothing: what changed nothing either, and what led elsewhere. */
    const idle: string[][] = [];
    const away: string[][] = [];
    const tryAll = (places: string[], chosen: readonly string[] = []) => {
      for (const place of places.slice(0, ROWS)) {
        const found = this.try([...path, ...chosen, place], path.length + 1);
        if (found.length) return found;
      }
      (this.at === path.join() ? idle : away).push(places);
      return [];
    };
    const found = this.newPlaces(path).flatMap(places => tryAll(places));
    // What has done nothing may have waited for a choice.
    const waited = idle.splice(0).flatMap(places => tryAll(places));
    const { choices } = this;
    // On a page so may what left it at once, as "OK" does.
    const left = path.length && choices.length ? away.splice(0).flatMap(places => tryAll(places, choices)) : [];
    return [
      ...found,
      ...waited.map(ask => ({ ...ask, path: [...path, ...choices, ...ask.path.slice(path.length)] })),
      ...left,
    ];
  }

  private try(path: readonly string[], depth: number): Ask[] {
    this.go(path.slice(0, -1));
    const before = this.look();
    this.asked.length = 0;
    this.tap(path.at(-1)!);
    const [request] = this.asked;
    if (this.look() !== before) this.at = null;
    else if (!request) this.choices = [...this.choices, path.at(-1)!].slice(-CHOICES);
    if (request) return [{ visit: this.visit, path, request }];
    if (depth === DEEPEST || !this.newPlaces(path, false).length) return [];
    this.at = path.join();
    return this.explore(path);
  }

  /** What there is to tap. */
  private look(): string {
    const { front } = this;
    return [...openWindows(), ...(front ? takers(front).map(nameOf) : [])].join();
  }

  private go(path: readonly string[]): void {
    if (this.at === path.join()) return;
    this.evening.openHere(this.visit);
    this.choices = [];
    for (const place of path) this.tap(place);
    this.at = path.join();
  }

  private tap(place: string): void {
    if (tapAt(place)) this.evening.game.pass(LATER);
  }

  /** What hasn't been tried yet, by its kinds. A dialog is another one for each button that opens it. */
  private newPlaces(path: readonly string[], isTried = true): string[][] {
    const opener = this.front?.viewKey === this.visit.key ? '' : kindOf(path[0] ?? '');
    const kinds = new Map<string, string[]>();
    for (const place of placesIn(this.front)) {
      const kind = opener + kindOf(place);
      if (!this.known.has(kind)) kinds.set(kind, [...(kinds.get(kind) ?? []), place]);
    }
    if (isTried) for (const kind of kinds.keys()) this.known.add(kind);
    return [...kinds.values()];
  }

  /** The window, or a dialog that it has opened. */
  private get front(): BaseUxView | undefined {
    const dialog = DIALOGS.find(one => one !== this.visit.key && App.ViewMgr.isShow(one));
    return App.ViewMgr.isShow(this.visit.key) ? App.ViewMgr.getView(dialog ?? this.visit.key) : undefined;
  }
}

export const openWindows = () => [...(App.ViewMgr as unknown as { opened: string[] }).opened];

/** Fills in what has to be typed, and taps there; false when a finger doesn't reach it. */
export function tapAt(place: string): boolean {
  typeTexts(stage);
  const thing = thingAt(place);
  const point = thing && pointOn(thing);
  if (!point) return false;
  stage.tap(point.x, point.y);
  return true;
}

export function thingAt(place: string): DisplayObject | undefined {
  return takers(stage).find(taker => nameOf(taker) === place);
}

const typed = new WeakSet<TextInput>();

/** What she has typed stays, as long as nobody clears it. */
function typeTexts(object: DisplayObject): void {
  for (const input of takers(object)) {
    if (!(input instanceof TextInput) || (typed.has(input) && input.text)) continue;
    typed.add(input);
    input.enter('晴天');
  }
}

function placesIn(view: BaseUxView | undefined): string[] {
  if (!view?.stage) return [];
  typeTexts(view);
  const things = takers(view).filter(pointOn);
  // Buttons first, in the window as it has opened: rows choose something, or nothing.
  const isButton = (thing: DisplayObject) => thing instanceof Button && !(thing instanceof ToggleButton);
  return [...new Set([...things.filter(isButton), ...things].map(nameOf))];
}

/** "MailView.btnClose", "GuildView.GuildList[2].btnJoin". */
function nameOf(thing: DisplayObject): string {
  let row = thing.parent as (DisplayObject & { itemIndex?: number }) | null;
  while (row && !((row.itemIndex ?? -1) >= 0)) row = row.parent;
  return row ? `${placeOf(row)}.${placeOf(thing).split('.').at(-1)}` : placeOf(thing);
}

/** Rows of one list belong together, and whatever else differs by its number alone. */
export const kindOf = (place: string) => place.replace(/_?\d+(?=$|\.|\[)|\[\d+\]/g, '');
