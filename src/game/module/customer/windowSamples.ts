import { CustomerConfHelp } from '#config/CustomerConfHelp';

export default {
  CustomerView: () => [3],
  CustomerChatView: () => [{ id: 3 }, true],
  CustomerInfoView: () => [CustomerConfHelp.getGuestConf(1)],
  CustomerClothesTipsView: () => [CustomerConfHelp.getGuestMessageConf(204)],
};
