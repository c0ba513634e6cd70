export const Login = () => null; // PLACEHOLDER
