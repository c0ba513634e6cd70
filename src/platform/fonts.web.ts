import digitsBlack from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Black-FD-WOL-UI.ttf';
import digitsBold from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Bold-FD-WOL-UI.ttf';
import digitsLight from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Light-FD-WOL-UI.ttf';
import digitsMedium from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Medium-FD-WOL-UI.ttf';
import digitsRegular from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Regular-FD-WOL-UI.ttf';
import digitsThin from 'vazir-font/dist/UI/Farsi-Digits-Without-Latin/Vazir-Thin-FD-WOL-UI.ttf';
import vazirBlack from 'vazir-font/dist/UI/Vazir-Black-UI.ttf';
import vazirBold from 'vazir-font/dist/UI/Vazir-Bold-UI.ttf';
import vazirLight from 'vazir-font/dist/UI/Vazir-Light-UI.ttf';
import vazirMedium from 'vazir-font/dist/UI/Vazir-Medium-UI.ttf';
import vazirRegular from 'vazir-font/dist/UI/Vazir-Regular-UI.ttf';
import vazirThin from 'vazir-font/dist/UI/Vazir-Thin-UI.ttf';
import matnBlack from 'vazirmatn/fonts/ttf/Vazirmatn-Black.ttf';
import matnBold from 'vazirmatn/fonts/ttf/Vazirmatn-Bold.ttf';
import matnExtraBold from 'vazirmatn/fonts/ttf/Vazirmatn-ExtraBold.ttf';
import matnMedium from 'vazirmatn/fonts/ttf/Vazirmatn-Medium.ttf';
import matnRegular from 'vazirmatn/fonts/ttf/Vazirmatn-Regular.ttf';
import matnSemiBold from 'vazirmatn/fonts/ttf/Vazirmatn-SemiBold.ttf';

/** In the browser the bundler gives each file's address. */
const files: Record<string, string | number> = {
  'Vazirmatn-Black': matnBlack,
  'Vazirmatn-ExtraBold': matnExtraBold,
  'Vazirmatn-Bold': matnBold,
  'Vazirmatn-SemiBold': matnSemiBold,
  'Vazirmatn-Medium': matnMedium,
  'Vazirmatn-Regular': matnRegular,
  'Vazir-Black-UI': vazirBlack,
  'Vazir-Bold-UI': vazirBold,
  'Vazir-Light-UI': vazirLight,
  'Vazir-Medium-UI': vazirMedium,
  'Vazir-Regular-UI': vazirRegular,
  'Vazir-Thin-UI': vazirThin,
  'Vazir-Black-FD-WOL-UI': digitsBlack,
  'Vazir-Bold-FD-WOL-UI': digitsBold,
  'Vazir-Light-FD-WOL-UI': digitsLight,
  'Vazir-Medium-FD-WOL-UI': digitsMedium,
  'Vazir-Regular-FD-WOL-UI': digitsRegular,
  'Vazir-Thin-FD-WOL-UI': digitsThin,
};

// the browser fetches a file when the first text asks for its family, and shows the text in the next family until then
const faces = document.createElement('style');
faces.textContent = Object.entries(files)
  .map(([family, file]) => `@font-face { font-family: '${family}'; src: url('${file}'); font-display: swap; }`)
  .join('\n');
document.head.append(faces);

export const fontStack = (family: string) => `${family}, Vazir-Regular-UI, sans-serif`;

const readAsAddress = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('loadend', () =>
      typeof reader.result === 'string' ? resolve(reader.result) : reject(new Error('Unreadable font')),
    );
    reader.readAsDataURL(blob);
  });

/** The font's file as an address that holds it, for pages that may fetch nothing. */
export const embedFont = async (family: string) => {
  const file = files[family];
  return file === undefined ? '' : readAsAddress(await (await fetch(String(file))).blob());
};
