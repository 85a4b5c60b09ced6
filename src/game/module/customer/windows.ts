import { CustomerInfoList, CustomerInfoPanel } from './album/CustomerInfoPanel.ts';
import { CustomerInfoView, CustomerInfoViewList } from './album/CustomerInfoView.ts';
import { CustomerMessageList, CustomerMessagePanel } from './album/CustomerMessagePanel.ts';
import { CustomerRecordsList, CustomerRecordsPanel, CustomerRecordsStrList } from './album/CustomerRecordsPanel.ts';
import { CustomerTab } from './album/CustomerTab.ts';
import { CustomerView } from './album/CustomerView.ts';
import { GuestPhoto } from './album/GuestPhoto.ts';
import { CustomerChatList } from './chat/CustomerChatList.ts';
import { CustomerChatStrList } from './chat/CustomerChatStrList.ts';
import { CustomerChatView } from './chat/CustomerChatView.ts';
import { CustomerClothesTipsView } from './chat/CustomerClothesTipsView.ts';
import { CustomerWishList } from './chat/CustomerWishList.ts';

export default {
  CustomerChatList,
  CustomerChatStrList,
  CustomerChatView,
  CustomerClothesTipsView,
  CustomerInfoList,
  CustomerInfoPanel,
  CustomerInfoView,
  CustomerInfoViewList,
  CustomerMessageList,
  CustomerMessagePanel,
  CustomerRecordsList,
  CustomerRecordsPanel,
  CustomerRecordsStrList,
  CustomerTab,
  CustomerView,
  CustomerWishList,
  GuestPhoto,
};
