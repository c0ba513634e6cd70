export const Intro = () => null; // PLACEHOLDER
