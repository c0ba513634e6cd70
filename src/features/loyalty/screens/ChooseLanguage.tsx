export const ChooseLanguage = () => null; // PLACEHOLDER
