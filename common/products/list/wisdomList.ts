/** The lines that close a list. */
export const wisdomList = [
  { wisdom: 'Fine feathers make fine birds.', name: 'English proverb' },
  { wisdom: 'Clothes are your wings.', name: 'Korean proverb' },
  { wisdom: 'Cut your coat according to your cloth.', name: 'Old saying' },
  { wisdom: 'There is no bad weather, only the wrong clothes.', name: 'Nordic saying' },
  { wisdom: 'Measure twice, cut once, wear it with joy.', name: 'A tailor' },
  { wisdom: 'The best dress is the one you forget you are wearing.', name: 'A dressmaker' },
  { wisdom: 'Trends pass through; your style stays on.', name: 'A stylist' },
  { wisdom: 'A good hat finishes the sentence.', name: 'A milliner' },
  { wisdom: 'Every morning is a chance to try on someone new.', name: 'The fitting room' },
  { wisdom: 'Clothes make the person as the saddle makes the horse.', name: '中国谚语' },
] as const;
