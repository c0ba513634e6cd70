export type BiometricSensor = 'face' | 'finger';

export type Biometrics = {
  /** The kind of sensor that the phone has, if any. */
  findSensor: () => Promise<BiometricSensor | undefined>;
  /** Whether the phone asks at this moment. */
  isAsking: () => boolean;
  /** Asks the user for their face or finger, never for the phone's own PIN. */
  recognise: (texts: { message: string; cancel: string }) => Promise<'recognised' | 'refused' | 'notEnrolled'>;
};
