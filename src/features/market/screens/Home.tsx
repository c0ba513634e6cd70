export const Home = () => null; // PLACEHOLDER
