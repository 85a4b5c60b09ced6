import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { role } from '#engine/skin';
import type { ChallengeLog } from '#proto/gen/arena';
import { ArenaModel } from '../ArenaModel.ts';

const JUST_NOW = 60;

export interface ArenaRecordTipsView extends Parts<'ArenaRecordTipsViewSkin'> {}

/** Her last fights, and those that others have begun. */
export class ArenaRecordTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaRecordTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE6');
  }

  override open(): void {
    super.open();
    this.labEmpty.visible = false;
    App.getCtrl('ArenaCtrl').CArenaChallengeLog();
  }

  protected override addModelEvents(): void {
    App.getModel('ArenaModel').addEventListen(ArenaModel.ARENA_CHALLENGELOG_CHANGE, this.updataList, this);
  }

  private updataList(): void {
    const log = App.getModel('ArenaModel').getchallengeLog();
    UxUtils.setList(this.list, log);
    this.labEmpty.visible = !log.length;
  }
}

export interface ArenaRecordList extends Parts<'ArenaRecordListSkin'> {}

/** A fight: how it ended, against whom, and where she stood after it. */
export class ArenaRecordList extends BaseItemRender<ChallengeLog> {
  constructor() {
    super();
    this.skinName = 'ArenaRecordListSkin';
    // On paper, not on velvet.
    this.eDanBase.labDanLevel.textColor = role.textLong;
  }

  override initData(): void {
    this.addTouchEvent(this.btnSee, this.look);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { result, rankStatus, rank, enemy, logTime, flag } = this._data;
    this.imgWin.source = `arena_view_json.wb_${result ? 'sl' : 'sb'}`;
    this.imgArrow.source = `arena_view_json.arena_icon_jt_0${2 - Math.sign(rankStatus)}`;
    this.labRank.text = ArenaConfHelp.getArenaRank(rank);
    this.labRoleName.text = enemy?.name ?? '';
    this.labStrength.text = `${enemy?.rankInfo?.power ?? 0}`;
    this.eDanBase.data = enemy?.rankInfo ?? null;
    this.labTime.text = `${timeOf(logTime)}${captionOf(flag)}`;
  }

  /** When she has seen enough, the log is there again. */
  private look(): void {
    const { enemy, theme } = this._data!;
    const back = new CallFunc(() => App.ViewMgr.open(ViewConf.ArenaRecordTipsView), App);
    App.ViewMgr.close('ArenaRecordTipsView');
    App.ViewMgr.open(ViewConf.ArenaDetailsTipsView, [enemy, theme], back);
  }
}

function timeOf(logTime: number): string {
  const age = Math.floor(-DateUtils.getLeftTime(DateUtils.formatClientTime(logTime)) / DateUtils.MS_PER_SECOND);
  return age <= JUST_NOW ? App._T.find('CustomerTips2') : App.DateUtils.getFormatBySecond(age, TimeFormat.AGO);
}

/** Who has challenged whom. */
const captionOf = (flag: number) => (flag ? App._T.find(flag === 1 ? 'ArenaTips35' : 'ArenaTips36') : '');
