/*
 * Checks that readContractTexts survives a malformed configuration document.
 */
import { readContractTexts } from './contractTexts';

test('what is broken in the document is left out, and the rest stands', () => {
  // The number, the string in place of a list and the agreement without a url all come out as they
  // do for a null document.
  const newSubscriptionType = {
    openContractWelfare: { bannerUrl: 7, contentArray: 'none' },
    agreement: { title: '协议' },
    dialogMessage: [null, { text: {} }, { text: '优惠', increasedBold: true }],
    openQuestions: [{ title: '何时？', description: '当天' }, null],
  };
  expect(readContractTexts({ newSubscriptionType })).toEqual({
    ...readContractTexts(null),
    cancelWarning: [
      { text: '', isBold: false },
      { text: '优惠', isBold: true },
    ],
    questions: [{ title: '何时？', logoUrl: '', description: [{ text: '当天' }] }],
  });
});
