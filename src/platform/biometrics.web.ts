import type { Biometrics, BiometricSensor } from './biometrics.types';

/** A browser has no sensor: `window.qevloraSensor` plays one, from the console and in tests. */
const sensor = {
  kind: undefined as BiometricSensor | undefined,
  answer: 'recognised' as Awaited<ReturnType<Biometrics['recognise']>>,
  /** How often the user was asked. */
  prompts: 0,
};

declare global {
  interface Window {
    qevloraSensor?: typeof sensor;
  }
}
window.qevloraSensor = sensor;

export const biometrics: Biometrics = {
  isAsking: () => false,
  findSensor: async () => sensor.kind,
  recognise: async () => {
    sensor.prompts++;
    return sensor.answer;
  },
};
