// what a test leaves in the query cache would keep Jest waiting for five minutes
afterAll(() => {
  const { queryClient } = require('@/data/cache/queryClient');
  queryClient.clear();
});
