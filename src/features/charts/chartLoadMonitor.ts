import { config } from '@/core/config';

/** Runs in the technical chart's page and tells once how it went: the chart's frame has loaded, or its loader failed. */
export const chartLoadMonitor = `(() => {
  let reported = false;
  const report = (status) => {
    if (reported) return;
    reported = true;
    window.ReactNativeWebView.postMessage(status);
  };
  window.addEventListener('error', ({ target }) => {
    if (target && target.tagName === 'SCRIPT' && target.src.includes(${JSON.stringify(config.technicalChartUrl)})) {
      report('chart-error');
    }
  }, true);
  const observer = new MutationObserver(() => {
    const frame = document.querySelector('#technical-widget iframe');
    if (!frame) return;
    frame.addEventListener('load', () => report('chart-frame-loaded'));
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true });
})(); true;`;
