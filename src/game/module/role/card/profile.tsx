import { role } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Panel } from '#skins/panels';

/** Who somebody is: her picture, name and number, and how many clothes she has. `top` is where it begins in a popup. */
export function Identity({ top, ownName = false }: { top: number; ownName?: boolean }) {
  return (
    <group left={40} right={40} top={top} height={180}>
      <component id="head" class="RoleHeadCom" scaleX={0.75} scaleY={0.75} left={-6} verticalCenter={0} />
      <label id="labName" style="strong" size={32} textColor={role.text} left={196} top={14} />
      {ownName && <Btn id="btnRename" kind="plain" size="s" label="改名" right={0} top={0} width={112} />}
      <label id="labId" style="label" textColor={role.textSoft} left={196} top={82} />
      <Btn id="btnCopy" kind="plain" size="s" label="复制" right={0} top={88} width={112} />
      <label id="labCollect" style="label" textColor={role.textSoft} left={196} top={126} />
    </group>
  );
}

/** Her signature; `prompt` stands there as long as she has none. */
export function Signature({ top, prompt }: { top: number; prompt: string }) {
  return (
    <Panel id="grpSign" kind="well" left={40} right={40} top={top} height={96}>
      <label
        id="labSign"
        style="body"
        textColor={role.textLong}
        left={24}
        right={24}
        verticalCenter={0}
        lineSpacing={8}
      />
      <label id="labSignPrompt" style="body" textColor={role.textDisabled} left={24} verticalCenter={0} text={prompt} />
    </Panel>
  );
}
