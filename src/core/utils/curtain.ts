import { App } from '../App.ts';
import type { CallFunc } from '../CallFunc.ts';
import { needClass } from '../findClass.ts';

type Curtain = InstanceType<ReturnType<typeof needClass<'GuoChangeEff'>>>;

const NAME = 'guochangEff';
/** Above all other children of the interface. */
const ON_TOP = 1000;

/**
 * Closes the curtain over the whole screen, or opens it, which also takes it away. The callback runs at the end of the
 * animation.
 */
export function guoChangEff(closing = true, callback: CallFunc | null = null): void {
  const curtain = findCurtain() ?? new (needClass('GuoChangeEff'))();
  curtain.name = NAME;
  App.StageUtils.getUIStage().addChildAt(curtain, ON_TOP);
  curtain.showGuoChangeEff(closing, callback);
}

export function checkHasGuoChange(): boolean {
  return findCurtain() !== null;
}

export function removeGuoChangeEff(): void {
  const curtain = findCurtain();
  curtain?.closeGuoChangeEff();
  curtain?.removeFromParent();
}

function findCurtain(): Curtain | null {
  return App.StageUtils.getUIStage().getChildByName(NAME) as Curtain | null;
}
