export { CustomSlideMenu } from './menu/components/CustomSlideMenu';
