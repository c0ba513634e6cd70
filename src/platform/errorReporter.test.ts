import * as Sentry from '@sentry/react-native';

import { errorReporter } from './errorReporter';

it('reports what fails before its code was loaded, and hands it on', () => {
  const handleError = jest.fn();
  ErrorUtils.setGlobalHandler(handleError);
  jest.mocked(Sentry.init).mockImplementation(() => {
    const next = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      Sentry.captureException(error);
      next(error, isFatal);
    });
  });
  const error = new Error('before the first frame');

  errorReporter.init('https://key@reports.example/1');
  expect(Sentry.init).not.toHaveBeenCalled();
  ErrorUtils.getGlobalHandler()(error, true);
  errorReporter.load();

  expect(Sentry.init).toHaveBeenCalledTimes(1);
  expect(jest.mocked(Sentry.captureException).mock.calls).toEqual([[error]]);
  expect(handleError.mock.calls).toEqual([[error, true]]);
});
