/** Where a page of the app's own finds the files that the app ships. iPhones keep them to the app. */
export const ownFiles = '';
