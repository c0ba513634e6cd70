export const About = () => null; // PLACEHOLDER
