import { useIsMutating, useMutation, type UseMutationOptions } from '@tanstack/react-query';

type Options<Reply, Variables> = UseMutationOptions<Reply, Error, Variables> & {
  /** Of the draft. */
  subject: string;
};

/** Sends what somebody has written. It is pending on each page with the same draft, also when the first has been left. */
export const usePublication = <Reply, Variables>({ subject, ...options }: Options<Reply, Variables>) => {
  const mutationKey = ['publish', subject];
  const mutation = useMutation({ ...options, mutationKey });
  return { ...mutation, isPending: useIsMutating({ mutationKey }) > 0 };
};
