import { registerClasses } from '#core/classes';
import { Component, type Parts } from '#engine';

export interface ScoreItemCom extends Parts<'BattlePartSkin'> {}

/** What a garment, or several that belong together, are worth in a contest. */
export class ScoreItemCom extends Component {
  score = 0;

  constructor() {
    super();
    this.skinName = 'BattlePartSkin';
  }

  setData(label: string, score: number): void {
    this.score = score;
    this.labName.text = label;
    this.labScore.text = `${Math.floor(score)}`;
  }
}

registerClasses({ ScoreItemCom });
