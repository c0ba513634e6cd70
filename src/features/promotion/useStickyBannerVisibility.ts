import { useState } from 'react';

import { isRenderableStickyBanner } from './content';
import type { StickyBanner } from './models';

/** For as long as the app runs, whatever the server sends next. */
let wasDismissed = false;

export const useStickyBannerVisibility = (banner?: StickyBanner | null) => {
  const [isDismissed, setIsDismissed] = useState(wasDismissed);
  const [failedPicture, setFailedPicture] = useState<string | null>();

  const picture = banner?.is_gif ? banner.gif : undefined;
  const hasFailed = !!picture && picture === failedPicture;
  // another picture gives the failed one a new chance when it comes back
  if (picture && failedPicture && !hasFailed) setFailedPicture(undefined);

  return {
    visible: !isDismissed && !hasFailed && isRenderableStickyBanner(banner),
    dismiss: () => {
      wasDismissed = true;
      setIsDismissed(true);
    },
    onImageError: () => setFailedPicture(picture),
  };
};
