import { type Children, FULL, size } from '#engine/skin';
import { type } from '#engine/skin/tokens';
import { Btn } from './buttons.tsx';

interface PopupProps {
  children: Children;
  /** Without it the popup is as high as its content, and at least as high as a short notice. */
  height?: number;
  width?: number;
  /** Of a window that doesn't write its title itself. */
  title?: string;
  /** A tap beside the popup closes it. */
  dismiss?: boolean;
  /** Off: only its buttons close it. */
  close?: boolean;
  /** The rules that its "?" shows. */
  ruleId?: number;
}

/**
 * A popup: a swing tag over the darkened game. Its content stands between the title, which ends at 120, and the lower
 * edge, 40 px from the sides.
 */
export function Popup({ children, height, width = size.popup, title, dismiss, close = true, ruleId }: PopupProps) {
  return (
    <>
      <component id={dismiss ? 'touchBg' : undefined} class="Shade" />
      <group id="grpShowAction" width={width} height={height} horizontalCenter={0} verticalCenter={0}>
        {height === undefined && <group height={SHORTEST} />}
        <component
          id="groupBg"
          class="GroupBg"
          skinName="PopupFrameSkin"
          left={0}
          right={0}
          top={0}
          bottom={0}
          title={title}
          titleSize={type.heading.size}
        />
        {children}
        {ruleId !== undefined && <component id="ruleBtn" class="RuleBtn" left={24} top={40} ruleId={ruleId} />}
        {close && <button id="btnClose" skinName="CloseBtnSkin" right={-22} top={-22} />}
      </group>
    </>
  );
}
const SHORTEST = 280;

type Answer = [id: string, label: string];

/** What the player may answer, at the popup's lower edge. The popup's content ends 164 px above it. */
export function Answers({ no, yes }: { no?: Answer; yes: Answer }) {
  const place = { bottom: 48, width: 260 };
  return (
    <>
      {no && <Btn id={no[0]} kind="plain" label={no[1]} left={40} {...place} />}
      <Btn id={yes[0]} kind="primary" label={yes[1]} {...(no ? { right: 40 } : { horizontalCenter: 0 })} {...place} />
    </>
  );
}

interface WindowFrameProps {
  children: Children;
  title?: string;
  /** The way out is an arrow at the left: the right end of the awning is free for the currencies. */
  back?: boolean;
  /** Another name for the way out: then the window closes itself. */
  closeId?: string;
  ruleId?: number;
}

/**
 * A window that fills the screen, under its awning. Its content begins at 132 and keeps 24 px from the sides;
 * `ActionBar` ends it.
 */
export function WindowFrame({ children, title, back = false, closeId = 'btnClose', ruleId }: WindowFrameProps) {
  const letters = title?.length ?? 4;
  return (
    <>
      <group id="backdrop">
        <image source="assets/ui/commom/page.jpg" {...FULL} />
      </group>
      <group id="content" {...FULL}>
        <component
          id="groupBg1"
          class="GroupBg1"
          skinName={back ? 'WindowBackFrameSkin' : 'WindowFrameSkin'}
          left={0}
          right={0}
          top={0}
          bottom={0}
          title={title}
          titleSize={type.title.size}
        />
        {children}
        {ruleId !== undefined && (
          <component id="ruleBtn" class="RuleBtn" left={(back ? 104 : 60) + letters * 38} top={7} ruleId={ruleId} />
        )}
        {back ? (
          <button id={closeId} skinName="BackBtnSkin" left={16} top={7} />
        ) : (
          <button id={closeId} skinName="CloseBtnSkin" right={12} top={7} />
        )}
      </group>
    </>
  );
}

/** The window's actions at its lower edge, side by side; those without a width share the room. */
export function ActionBar({ children }: { children: Children }) {
  return (
    <group left={0} right={0} bottom={0} height={124}>
      <image source="kit_json.foot" left={0} right={0} top={0} bottom={-size.stage.notch} />
      <group
        left={24}
        right={24}
        top={22}
        height={size.button.m.h}
        layout={{ type: 'horizontal', gap: 16, verticalAlign: 'middle' }}
      >
        {children}
      </group>
    </group>
  );
}
