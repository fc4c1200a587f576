import { uploadImages } from '@/common/photos/uploadImages';
import { Sender } from '@/common/requests/Sender';
import { Complaint } from './Complaint';
import { ComplaintDraft } from './ComplaintDraft';

jest.mock('@/common/photos/uploadImages');
beforeEach(() => jest.clearAllMocks());

function draftOf(issues: string[], photos: string[], description = '') {
  const draft = new ComplaintDraft({ issues, photos: [], description });
  draft.addPhotos(photos.map((uri) => ({ uri })));
  return draft;
}

const finishUpload = (place: number) =>
  jest.mocked(uploadImages).mock.calls[place]?.[1]([`url${place}`]);

test.each([
  [[], [], '', '请先选择问题选项', false],
  [[], [], '少了腰带', null, false],
  [[], ['a'], '少了腰带', '请选择质量问题', false],
  [['smelled'], ['a'], '', null, false],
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

test('it is sent by ascending id, with the photos that have arrived by then', () => {
  const complaint = new Complaint({ id: 1 }, new Sender(), () => {});
  const { issues, photos } = draftOf(['smelled'], ['a', 'b']);
  complaint.saveChoice(10, { issues, photos, description: '' });
  complaint.saveChoice(9, draftOf([], [], '少了腰带'));
  finishUpload(1);
  expect(complaint.toInput().feedbacks).toEqual([
    { tote_product_id: 9, quality_issues: [], question_description: '少了腰带' },
    { tote_product_id: 10, quality_issues: ['smelled'], quality_photo_urls: ['url1'] },
  ]);
});
