import { mergeAwards } from '#common/rewards/sortAwards';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import type { Point } from '#core/numbers/MathUtils';
import { ObjectPool } from '#core/ObjectPool';
import { UxUtils } from '#core/stage/UxUtils';
import { Group, type Image, Label, Tween } from '#engine';
import type { GiftOpenMiniGame } from '../GiftOpenMiniGame.ts';

const COLUMNS = 5;
/** From one slot to the next, and to the middle of its picture. */
const CELL = { width: 130, height: 162, middle: 64 };
const FLIGHT = 300;
/** Slots have their places by then. */
const FRAMES = 3;

/** The sack, with what the run has brought. */
export class Bag {
  private records: Award[] = [];
  private bonuses: readonly Award[] = [];

  constructor(private readonly view: GiftOpenMiniGame) {}

  clear(): void {
    this.records = [];
    this.bonuses = [];
    this.draw();
  }

  toTop(): void {
    this.view.scrBag.stop();
    this.view.listBag.scrollY = 0;
  }

  /** As the run stands now. The bonuses come when they have been seen, and with `gains` each slot tells what it got. */
  show(withBonuses: boolean, gains = false): void {
    const model = App.getModel('GiftOpenMiniGameModel');
    if (withBonuses) this.bonuses = model.getHasGetBigAwards();
    const gifts = (model.gameInfo?.awardIds ?? []).map(id => GiftGameAwardConfHelp.getGiftGameAwardConf(id));
    const all = mergeAwards([], [...gifts.filter((gift): gift is Award => gift !== null), ...this.bonuses]);
    const before = this.records;
    this.records = all;
    this.draw();
    if (!gains) return;
    const counts = all.map(one => one.count - (before.find(old => isSame(old, one))?.count ?? 0));
    const tell = () => {
      for (const [i, count] of counts.entries()) if (count > 0) this.tellGain(i, count);
    };
    App.TimerMgr.delayFrame(FRAMES, tell, this.view);
  }

  private draw(): void {
    UxUtils.setList(this.view.listBag, this.records);
    this.view.labEmpty.visible = !this.records.length;
  }

  /** A picture flies to the slot that it belongs in. */
  take(picture: Image, award: Award, done?: () => void): void {
    const place = this.placeOf(award);
    Tween.get(picture, { override: true })
      .to({ ...place, scaleX: 0.8, scaleY: 0.8, alpha: 1 }, FLIGHT)
      .call(() => {
        ObjectPool.push(picture);
        done?.();
      });
  }

  /** The slot of such a thing, or the next free one; where that can't be seen, the middle of the sack. */
  private placeOf(award: Award): Point {
    const known = this.records.findIndex(one => isSame(one, award));
    const { scrBag, grpFly } = this.view;
    const spot = this.spot(known < 0 ? this.records.length : known);
    const isSeen = spot.y > 0 && spot.y < scrBag.height;
    const { x, y } = isSeen ? spot : { x: scrBag.width / 2, y: scrBag.height / 2 };
    const onStage = scrBag.localToStage(x, y);
    return grpFly.stageToLocal(onStage.x, onStage.y);
  }

  private spot(index: number): Point {
    const { width, height, middle } = CELL;
    const row = Math.floor(index / COLUMNS);
    return { x: (index % COLUMNS) * width + middle, y: row * height + middle - this.view.listBag.scrollY };
  }

  private tellGain(index: number, count: number): void {
    const { x, y } = this.spot(index);
    const { scrBag, grpFly } = this.view;
    if (y < 0 || y > scrBag.height) return;
    const label = new Label();
    Object.assign(label, {
      text: `+${count}`,
      size: 40,
      bold: true,
      textColor: '#FFE06A',
      stroke: 5,
      strokeColor: '#A03A1C',
    });
    const holder = new Group();
    Object.assign(holder, { width: 120, height: 50, anchorX: 60, anchorY: 50, includeInLayout: false });
    Object.assign(label, { horizontalCenter: 0 });
    holder.addChild(label);
    const onStage = scrBag.localToStage(x, y - 20);
    Object.assign(holder, grpFly.stageToLocal(onStage.x, onStage.y));
    grpFly.addChild(holder);
    Tween.get(holder)
      .to({ y: holder.y - 50 }, 600)
      .call(() => holder.removeFromParent());
  }
}

const isSame = (a: Award, b: Award) => a.type === b.type && a.id === b.id;
