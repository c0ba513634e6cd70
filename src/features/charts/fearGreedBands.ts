/** The bands of the fear-and-greed index, both ends included. */
export const fear_greed_translations = [
  { name: 'Extreme Fear', fa_name: 'ترس شدید', color: '#CD4645', range: [0, 20] },
  { name: 'Fear', fa_name: 'ترس', color: '#D28931', range: [21, 40] },
  { name: 'Neutral', fa_name: 'خنثی', color: '#E2CA50', range: [41, 60] },
  { name: 'Greed', fa_name: 'طمع', color: '#9ACC3E', range: [61, 80] },
  { name: 'Extreme Greed', fa_name: 'طمع شدید', color: '#58BB83', range: [81, 100] },
] as const;
