/*
 * Checks the rules of a garment's draft and the way a complaint gathers drafts and gets filed.
 * Photo uploads are replaced by a mock that never ends by itself, so a photo waits until a case
 * calls finishUpload. The service is a fake that fails or answers named requests on command.
 */
import { uploadUntilDone } from '@/common/photos/uploadUntilDone';
import { Sender } from '@/common/requests/Sender';
import { fakeService } from '@/testing/fakeService';
import { Complaint } from './Complaint';
import { ComplaintDraft } from './ComplaintDraft';

// The mock returns an empty function because a draft stores what uploadUntilDone returns and may
// call it to cancel.
jest.mock('@/common/photos/uploadUntilDone', () => ({ uploadUntilDone: jest.fn(() => () => {}) }));
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
// Empties the recorded calls but keeps the mock's behaviour, so the first upload of each case has
// place 0.
beforeEach(() => jest.clearAllMocks());

function draftOf(issues: string[], photos: string[], description = '') {
  const draft = new ComplaintDraft();
  issues.forEach(draft.toggle);
  draft.write(description);
  draft.addPhotos(photos.map((uri) => ({ uri })));
  return draft;
}

/**
 * Runs the address callback of the upload that was begun at this place in the case:
 * finishUpload(1) gives the second photo the address "url1".
 */
const finishUpload = (place: number) =>
  jest.mocked(uploadUntilDone).mock.calls[place]?.[1](`url${place}`);

test.each([
  [[], [], '', '请先选择问题选项', false],
  [[], [], '少了腰带', null, false],
  [[], ['a'], '少了腰带', '请选择质量问题', true],
  [['smelled'], ['a'], '', null, true],
  [['smelled', 'stained'], ['a'], '', '请上传至少2张照片', true],
  [['stained'], ['a', 'b'], '', null, true],
])('issues %j, photos %j, text %j', (issues, photos, text, problem, waits) => {
  const draft = draftOf(issues, photos, text);
  expect([draft.findProblem(), draft.waitsForUploads]).toEqual([problem, waits]);
});

test('a photo that is picked again keeps its address', () => {
  const draft = draftOf(['stained'], ['a', 'b']);
  finishUpload(0);
  finishUpload(1);
  draft.addPhotos([{ uri: 'a' }]);
  expect([draft.photos.length, draft.waitsForUploads]).toEqual([2, false]);
});

test('it is sent by ascending id', () => {
  const complaint = new Complaint({ id: 1 }, new Sender(), () => {});
  const draft = draftOf(['smelled'], ['a']);
  finishUpload(0);
  complaint.saveChoice(10, draft.choice);
  complaint.saveChoice(9, draftOf([], [], '少了腰带').choice);
  expect(complaint.toInput().feedbacks).toEqual([
    { tote_product_id: 9, quality_issues: [], question_description: '少了腰带' },
    { tote_product_id: 10, quality_issues: ['smelled'], quality_photo_urls: ['url0'] },
  ]);
});

test.each([
  ['is over once the service knows it', [9], '少了一个衣架', true],
  ['has failed while the service lacks a garment', [], '少了一个衣架', false],
  ['has failed while the service lacks her other feedback', [9], null, false],
])('a complaint whose answer is lost %s', async (_, known, other_product_feedback, isFiled) => {
  const service = fakeService();
  const complaint = new Complaint({ id: 1 }, new Sender(), () => {});
  complaint.saveChoice(9, draftOf([], [], '少了腰带').choice);
  complaint.saveOtherFeedback('少了一个衣架');
  complaint.send();
  await service.fail('CreateServiceFeedback');
  // Garment 8 has no choice, so its lack of feedback must not matter. The outcome hangs on garment
  // 9 and the other feedback.
  const tote_products = [8, 9].map((id) => ({ id, service_feedback: known.includes(id) && {} }));
  await service.answer('Totes', { totes: [{ id: 1, other_product_feedback, tote_products }] });
  expect(complaint.isFiled).toBe(isFiled);
});
