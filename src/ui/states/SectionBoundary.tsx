import type { ReactNode } from 'react';

import { useTranlator } from '@/core/language/language';

import { Boundary, type Failure } from './Boundary';
import { SectionFailure } from './SectionFailure';

const FailedSection = ({ onRetry, isRetrying }: Failure) => (
  <SectionFailure
    visible
    message={useTranlator().value.dominance_section_error}
    retrying={isRetrying}
    onRetry={onRetry}
  >
    {null}
  </SectionFailure>
);

const renderFailure = (failure: Failure) => <FailedSection {...failure} />;

/** Around a section of a page: the rest of the page stays when it cannot be drawn. */
export const SectionBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary name="section" renderFailure={renderFailure}>
    {children}
  </Boundary>
);
