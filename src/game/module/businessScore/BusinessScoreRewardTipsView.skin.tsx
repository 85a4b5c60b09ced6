import { role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';
import { Stage } from '#skins/stages';

skin(
  'BusinessScoreRewardTipsViewSkin',
  <skin>
    <Popup height={1014} dismiss>
      <label id="labProgress" style="label" textColor={role.textSoft} horizontalCenter={0} top={122} />
      <scroller id="scroller" left={24} right={24} top={166} bottom={32} scrollPolicyX="off">
        <list id="list" itemRenderer="BusinessScoreRewardList" layout={{ type: 'vertical' }} />
      </scroller>
    </Popup>
  </skin>,
);

skin('BusinessScoreRewardListSkin', <Stage />);
