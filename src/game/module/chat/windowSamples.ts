/** The first of the neighbours. */
export default { FriendChatView: () => [101] };
