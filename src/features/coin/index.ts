export { normalizeConverterAmount } from './converter/amounts';
export { getCoinDetailQueryOptions, useCoinChannelVotesQuery, useRegisterCoinChannelVoteMutation } from './queries';
