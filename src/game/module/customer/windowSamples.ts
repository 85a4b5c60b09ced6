import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import { App } from '#core/App';
import { SMessage, STopic } from '#proto/gen/guest';

/** So far a conversation has come: each message with the player's choice. */
const talk = (id: number, ...messages: [id: number, option?: number][]) => {
  const messageList = messages.map(([message, option = 0], i) => SMessage.create({ id: message, time: i + 1, option }));
  const topic = STopic.create({ id, messageList });
  App.getModel('CustomerModel').onGuestTopicChange(topic);
  return [topic, true];
};

export default {
  CustomerView: () => [3],
  CustomerChatView: () => talk(2, [201], [202, 1], [203]),
  CustomerInfoView: () => [CustomerConfHelp.getGuestConf(1)],
  CustomerClothesTipsView: () => [CustomerConfHelp.getGuestMessageConf(204)],
};
