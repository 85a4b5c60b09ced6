import { color, FULL, size, skin } from '#engine/skin';
import { family } from '#engine/skin/tokens';
import { Btn } from '#skins/buttons';
import { CardFace, CREAM, NIGHT } from '../cardFace.tsx';

const SHEET = 720;

/** The editor's score stays in sight above it. */
skin(
  'GuardHeartCarryTipsViewSkin',
  <skin>
    <rect
      id="imgBg"
      fill={NIGHT}
      alpha={0.35}
      left={0}
      right={0}
      top={-size.stage.notch}
      bottom={-size.stage.notch}
      touchEnabled
    />
    <group id="grpShowAction" left={0} right={0} bottom={0} height={SHEET}>
      <group
        {...FULL}
        bottom={-size.stage.notch}
        touchEnabled
        clip={{ x: 0, y: 0, width: 960, height: SHEET + size.stage.notch }}
      >
        <image source="assets/ui/guardHeart/velvet.jpg" horizontalCenter={0} top={0} />
      </group>
      <rect fill="#D9B46A" height={4} left={0} right={0} top={0} />
      <group width={720} horizontalCenter={0} top={0} bottom={0}>
        <label id="labTitle" size={34} fontFamily={family.display} textColor={CREAM} horizontalCenter={0} top={26} />
        <group width={216} height={288} left={32} top={88}>
          <rect fill="#D9B46A" radius={4} left={-4} right={-4} top={-4} bottom={-4} />
          <rect fill="#3B2446" {...FULL} />
          <image id="imgCard" {...FULL} />
        </group>
        <component id="position" class="GuardHeartCarryPosList" left={276} top={84} />
        <scroller left={0} right={0} top={396} height={216}>
          <list
            id="list"
            itemRenderer="GuardHeartCarryCardList"
            requireSelection
            layout={{ type: 'horizontal', gap: 8, paddingLeft: 20, paddingRight: 20 }}
          />
        </scroller>
        <Btn id="btnOk" kind="primary" label="确定" horizontalCenter={0} bottom={20} width={320} />
      </group>
    </group>
  </skin>,
);

skin(
  'GuardHeartCarryCardListSkin',
  <skin width={152} height={212} states={['up', 'down']}>
    <rect fill="#F7E7C5" radius={18} left={-2} right={-2} top={2} bottom={2} only="down" />
    <CardFace width={152} look="carried" />
    <rect id="imgCarried" fill={NIGHT} alpha={0.3} radius={8} left={6} right={6} top={10} bottom={10} />
    <image id="imgTick" source="kit_json.tick" width={48} height={48} horizontalCenter={0} top={100} />
  </skin>,
);

skin(
  'GuardHeartCarryPosListSkin',
  <skin width={412} height={300}>
    <label id="labName" size={36} fontFamily={family.display} textColor={CREAM} left={0} top={0} />
    <group left={0} top={64} width={412} height={64}>
      <rect fill={NIGHT} alpha={0.62} radius={20} {...FULL} />
      <image id="imgAttr" width={52} height={52} left={10} verticalCenter={0} />
      <label id="labWorth" size={32} bold textColor={color.white} left={76} verticalCenter={-1} />
    </group>
    <group left={0} top={140} width={412} height={64}>
      <rect fill={NIGHT} alpha={0.62} radius={20} {...FULL} />
      <label id="labSkill" textColor={CREAM} left={18} verticalCenter={-1} />
      <label id="labBuff" bold textColor="#A9E8C9" right={18} verticalCenter={-1} />
    </group>
    <Btn id="btnUp" kind="reward" size="s" label="提升" left={0} top={216} width={180} />
  </skin>,
);
