import type { ViewConfEntry } from '#common/ViewConf';

/** A guard-heart card that an outfit carries. */
export interface CarriedCard {
  slotId: number;
  cardId: number;
}

/** What the battle show replays: the server has decided the battle, the record only tells how it went. */
export class BattleDataVo {
  constructor(
    /** The garments that were worn. */
    public clothesArr: number[],
    public cardSlots: CarriedCard[],
    /** The outfit's power as the server reckoned it. */
    public score: number,
    /** 1 charm, 2 grace, 3 lively. */
    public theme: number,
    /** The power that it took to win. */
    public power: number,
    /** 1 won, 0 lost. */
    public result: number,
    /** A window to close when the show starts. */
    public viewConf: ViewConfEntry | null,
    /** Each garment's score, by its slot less 1; empty slots are holes. */
    public scoreArr: number[],
    /** Milliseconds until the scores count up; 300 where nothing is said. */
    public showProgressTime?: number,
  ) {}
}
