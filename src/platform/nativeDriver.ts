/** Whether the toolkit's own animations can run beside the script thread. */
export const hasNativeDriver = true;
