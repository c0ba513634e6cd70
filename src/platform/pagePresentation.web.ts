/** The page below stays drawn: the browser forgets how far a hidden one was scrolled. */
export const pagePresentation = 'transparentModal';
