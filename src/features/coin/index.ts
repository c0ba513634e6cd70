export { useCoinContext } from './currentCoin';
export { useCoinChannelVotesQuery, useRegisterCoinChannelVoteMutation } from './queries';
