import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';

import { useTranlator } from '@/core/language/language';
import { RetryLine } from '@/ui/states/RetryLine';
import { SectionFailure } from '@/ui/states/SectionFailure';

type Props = { query: UseQueryResult; failure?: string; children: ReactNode };

/** A part of a page that fails and recovers by itself: earlier content stays, with a way to renew it. */
export const QuerySection = ({ query, failure, children }: Props) => {
  const { value } = useTranlator();
  const { isError, isFetching, data, refetch } = query;
  const isEmpty = data === undefined;
  const retry = () => void refetch();
  return (
    <>
      <SectionFailure
        visible={isError && isEmpty}
        message={failure ?? value.dominance_section_error}
        retrying={isFetching}
        onRetry={retry}
      >
        {children}
      </SectionFailure>
      {isError && !isEmpty && (
        <RetryLine message={value.dominance_refresh_error} disabled={isFetching} onPress={retry} />
      )}
    </>
  );
};
