import { skin } from '#engine/skin';
import { Album } from './album.tsx';

const LEAF = 232;

skin(
  'CustomerViewSkin',
  <skin>
    <Album leaf={LEAF} head={60}>
      <component id="tabBar" class="ScrollTabBar" left={8} right={0} top={LEAF - 90} height={96} />
      <component
        id="viewStack"
        class="ViewStackEx"
        left={0}
        right={0}
        top={LEAF}
        bottom={0}
        elementsContent={[
          { t: 'GuestItemView' },
          { t: 'CustomerInfoPanel' },
          { t: 'CustomerRecordsPanel' },
          { t: 'CustomerMessagePanel' },
        ]}
      />
    </Album>
  </skin>,
);
