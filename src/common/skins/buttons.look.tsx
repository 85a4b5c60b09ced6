import { touchBegan } from '#core/stage/doubleTap';
import { showSlowTap } from '#core/stage/slowTap';
import type { DisplayObject } from '#engine';
import { Sample, Samples, type Scenes, scene } from '#look';
import { Btn, type ButtonKind, RoundBtn } from './buttons.tsx';

const KINDS: [ButtonKind, string][] = [
  ['primary', '确定'],
  ['go', '前往'],
  ['reward', '领取奖励'],
  ['plain', '取消'],
];

export default {
  buttons: (
    <Samples>
      {KINDS.map(([kind, label]) => (
        <Sample name={kind} gap={6}>
          <Btn kind={kind} label={label} />
          <Btn kind={kind} label={label} currentState="down" />
          <Btn kind={kind} label={label} enabled={false} />
        </Sample>
      ))}
      <Sample name="small">
        {KINDS.map(([kind, label]) => (
          <Btn kind={kind} size="s" label={label.slice(0, 2)} />
        ))}
      </Sample>
      <Sample name="large">
        <Btn kind="primary" size="l" label="开始游戏" />
      </Sample>
      <Sample name="with a sign">
        <Btn kind="primary" icon="kit_json.glyph_save_w" label="保存搭配" />
        <Btn kind="reward" size="s" icon="kit_json.emblem_gem" label="120" />
      </Sample>
      <Sample name="round">
        <RoundBtn glyph="filter" />
        <RoundBtn glyph="swap" currentState="down" />
        <RoundBtn glyph="save" enabled={false} />
        <button skinName="BackBtnSkin" />
        <button skinName="CloseBtnSkin" />
        <button skinName="RuleBtnSkin" />
      </Sample>
      <Sample name="looks disabled, says why">
        <button skinName="ComBtnDisabledSkin" label="升级" />
        <button skinName="ComPlay2BtnSkin" label="观看视频" />
      </Sample>
    </Samples>
  ),

  /** Its answer takes its time. */
  slowButton: scene<{ btn: DisplayObject }>(
    <Samples>
      <Btn id="btn" kind="primary" label="确定" />
    </Samples>,
    ({ btn }) => {
      touchBegan(0, 0, btn);
      showSlowTap(() => true);
    },
  ),
} satisfies Scenes;
