import { act, render, screen } from '@testing-library/react-native';
import { Image as PackageImage } from 'expo-image';
import { Image } from 'react-native';
import { Avatar } from '@/common/ui/pictures/Avatar';
import { CapturedView } from '@/common/ui/pictures/CapturedView';
import { CachedImage } from './CachedImage';

const drawn = () => screen.UNSAFE_queryAllByType(PackageImage).map(({ props }) => props);

test('a picture that she may enlarge keeps its pixels while it is in front', () => {
  const page = (isEnlarged: boolean) => (
    <CachedImage source="https://pictures.test/a.jpg" description="" isEnlarged={isEnlarged} />
  );
  render(page(true));
  expect(drawn()).toHaveLength(1);
  act(() => drawn()[0]?.onLoad({ source: { width: 400, height: 600 } }));
  expect(drawn().map(({ allowDownscaling }) => allowDownscaling)).toEqual([undefined, false]);
  screen.rerender(page(false));
  expect(drawn()).toHaveLength(1);
});

test.each([
  ['https://pictures.test/a.jpg', 0],
  [null, 1],
])('in a captured view, an avatar from %p needs %i pictures of the package', (url, count) => {
  render(
    <CapturedView ref={null}>
      <Avatar url={url} />
    </CapturedView>,
  );
  expect(drawn()).toHaveLength(count);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(1 - count);
});
