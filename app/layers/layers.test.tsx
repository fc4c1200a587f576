/*
 * Mounts the toast, modal and panel layers over a small page, changes the shared stores inside
 * `act`, and checks what is then drawn. Fake timers stand for the clock, so showing, fading and
 * sliding advance only by `wait`. Taps go through the drawn tree, while presses of the back key
 * are played by calling the listener last given to `backKey.listen`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { showWaitingNotice } from '@/common/requests/showWaitingNotice';
import { CustomAlertView, type CustomAlertViewProps } from '@/common/ui/layers/CustomAlertView';
import { BehindModals } from '@/common/ui/layers/ModalView';
import { Text } from '@/common/ui/text/Text';
import { backKey } from '@/platform/device/backKey';
import { rootStores } from '@/stores';
import { forget } from '@/stores/forget';
import { ModalHost } from './ModalHost';
import { PanelHost } from './PanelHost';
import { ToastLayer } from './ToastLayer';

const { appStore, modalStore, panelStore } = rootStores;

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
/**
 * `getByText` throws when the text isn't drawn, so a tap also proves that it is there. `shows`
 * uses the query that gives null instead.
 */
const tap = (text: string) => fireEvent.press(screen.getByText(text));
const shows = (text: string) => !!screen.queryByText(text);

/**
 * The effect returns `onGone` as its cleanup, so it runs when this content unmounts, not when it
 * is drawn.
 */
function Content({ onGone }: { onGone: () => void }) {
  useEffect(() => onGone, []);
  return null;
}

// The stores outlive a test, so what the last one left open is cleared before drawing. The fake
// clock comes first, so that timers started from here on obey `wait`.
beforeEach(() => {
  jest.useFakeTimers();
  appStore.toastMessage = null;
  modalStore.hide();
  panelStore.onClose();
  render(
    <>
      <BehindModals>
        <Text>首页</Text>
      </BehindModals>
      <ToastLayer />
      <ModalHost />
      <PanelHost />
    </>,
  );
});

describe('toast', () => {
  const raise = (text: string) => act(() => appStore.showToast(text));

  // The repeats at 2000 and 3000 ms must not prolong the toast: it is gone at 3350 ms, counted
  // from the first. Only then does the same text count as a new message.
  test('the same text is shown once, and afresh after it has gone', () => {
    raise('甲');
    wait(2000);
    raise('甲');
    wait(1000);
    raise('甲');
    expect(shows('甲')).toBe(true);
    wait(350);
    expect([shows('甲'), appStore.toastMessage]).toEqual([false, null]);
    raise('甲');
    expect(shows('甲')).toBe(true);
  });

  test.each([
    ['shows', () => wait(2900)],
    ['hides after its time', () => wait(3000)],
    ['hides after a tap', () => tap('甲')],
  ])('one that comes while another %s has its full time', (_, age) => {
    // With an age of 2900 ms, a timer left over from the first toast would strike the second after
    // 100 ms. Instead the second is still there after 2999 + 350 = 3349 ms, and gone after 3699
    // ms.
    raise('甲');
    age();
    raise('乙');
    expect(shows('甲')).toBe(false);
    wait(2999);
    wait(350);
    expect(shows('乙')).toBe(true);
    wait(350);
    expect(shows('乙')).toBe(false);
  });

  test('a tap ends it early, a sign-out does not', () => {
    act(() => appStore.showToastWithOpacity('甲'));
    act(() => forget(appStore));
    // This tap would throw if `forget` had taken the toast away, so it checks the sign-out as well
    // as the early end.
    tap('甲');
    wait(350);
    expect(shows('甲')).toBe(false);
  });
});

describe('alert', () => {
  const alert = (props: CustomAlertViewProps) =>
    act(() => modalStore.show(<CustomAlertView {...props} />));

  // A star marks a button that stands out.
  test.each<[CustomAlertViewProps, string[]]>([
    [{}, ['取消*']],
    [{ other: [] }, ['取消*']],
    [{ cancel: { title: '好的' } }, ['好的*']],
    [{ other: [{ title: '继续' }] }, ['继续']],
    [
      { cancel: { title: '不', type: 'normal' }, other: [{ title: '同意', type: 'highLight' }] },
      ['不', '同意*'],
    ],
  ])('%j has the buttons %j', (props, expected) => {
    alert({ ...props, message: ['确定', '吗'] });
    const buttons = screen.getAllByRole('button');
    expect(buttons).toHaveLength(expected.length);
    expected.forEach((label, place) => {
      // '取消*' gives the title '取消', which differs from its label, so the highlighted colour is
      // expected. '继续' equals its label and must be #333.
      const title = label.replace('*', '');
      expect(buttons[place]).toHaveTextContent(title);
      expect(screen.getByText(title)).toHaveStyle({ color: label === title ? '#333' : '#ea5c39' });
    });

    expect(shows('确定吗')).toBe(true);
    // The first button closes the alert in each case, also where it isn't a cancel button.
    fireEvent.press(buttons[0] as (typeof buttons)[number]);
    expect(shows('确定吗')).toBe(false);
  });

  test('taps before the next drawing neither act again nor close the alert that follows', () => {
    const onClick = jest.fn(() => modalStore.show(<CustomAlertView message="已删除" />));
    alert({ cancel: { title: '不' }, other: [{ title: '删除', onClick }], showCloseIcon: true });
    // One `act` around all four presses holds back the redraw, so the later ones still hit the
    // buttons of the first alert. By then `onClick` has put the second alert into the store, and a
    // late hide would close that one.
    act(() => {
      for (const name of ['删除', '删除', '不', '关闭']) {
        fireEvent.press(screen.getByRole('button', { name }));
      }
    });
    expect(onClick).toHaveBeenCalledTimes(1);
    expect(shows('已删除')).toBe(true);
    tap('取消');
    expect(modalStore.modalVisible).toBe(false);
  });
});

test('a replaced modal unmounts, and its hiding leaves the next one open', () => {
  // `first` is read only at unmounting, when it has long been assigned. That is after `second`
  // took its place, so `hide` has to compare the content it is given with the one held.
  const onGone = jest.fn(() => modalStore.hide(first));
  const first = <Content onGone={onGone} />;
  const second = <Content onGone={() => {}} />;
  act(() => modalStore.show(first));
  act(() => modalStore.show(second));
  expect(onGone).toHaveBeenCalledTimes(1);
  expect(modalStore.children).toBe(second);
  act(() => modalStore.hide(second));
  expect(modalStore.modalVisible).toBe(false);
});

test('a panel shown while another closes starts afresh and stays', () => {
  const onGone = jest.fn();
  act(() => panelStore.show(<Content onGone={onGone} />));
  fireEvent.press(screen.getByLabelText('关闭'));
  // At 200 ms the first panel is still closing. The second must not inherit its content, and the
  // end of that closing must not hide it, which the further 1000 ms would reveal.
  wait(200);
  act(() => panelStore.show(<Content onGone={() => {}} />));
  wait(1000);
  expect(onGone).toHaveBeenCalledTimes(1);
  expect(panelStore.panelVisible).toBe(true);
});

describe('waiting notice', () => {
  const show = () => {
    // The notice has to be raised inside `act`, so its hiding function is carried out through this
    // variable.
    let hide = () => {};
    act(() => {
      hide = showWaitingNotice(<Text>请稍候</Text>);
    });
    return hide;
  };

  test('it takes away only itself', () => {
    const hide = show();
    act(() => modalStore.show(<Text>已完成</Text>));
    act(hide);
    expect(shows('已完成')).toBe(true);
  });

  test.each(['tap', 'back key'])('only after 30 s a %s dismisses it', (way) => {
    // The spy is set before the notice opens, so that it catches the listener registered by the
    // modal layer.
    const listen = jest.spyOn(backKey, 'listen');
    const dismiss = () =>
      way === 'tap'
        ? screen.queryAllByRole('button').map((button) => fireEvent.press(button))
        : act(() => void listen.mock.lastCall?.[0]());
    show();
    wait(29_000);
    dismiss();
    expect(shows('请稍候')).toBe(true);
    wait(1000);
    dismiss();
    expect(shows('请稍候')).toBe(false);
  });
});

test('a panel takes the back key once, and not while it slides away', () => {
  const listen = jest.spyOn(backKey, 'listen');
  act(() => panelStore.show(<Text>尺码</Text>));
  const taken: unknown[] = [];
  // The first press closes the panel and returns true. The second comes during the slide and
  // returns false, which leaves the key to others.
  for (const _press of [1, 2]) act(() => void taken.push(listen.mock.lastCall?.[0]()));
  expect(taken).toEqual([true, false]);
});

test("Android's screen reader reaches the uppermost layer alone", () => {
  // Null means not drawn, false that the text or a view around it hides its descendants from the
  // reader, true that none does. Hidden elements are included because the covered texts are the
  // ones in question.
  const isReached = (text: string) => {
    let view = screen.queryByText(text, { includeHiddenElements: true });
    if (!view) return null;
    while (view && view.props?.importantForAccessibility !== 'no-hide-descendants')
      view = view.parent;
    return !view;
  };
  const reached = () => ['首页', '尺码', '确定吗'].map(isReached);

  act(() => modalStore.show(<Text>确定吗</Text>));
  // The panel opens after the modal and still counts as covered: the level of a layer decides, not
  // the order of opening.
  act(() => panelStore.show(<Text>尺码</Text>));
  expect(reached()).toEqual([false, false, true]);
  act(() => modalStore.hide());
  expect(reached()).toEqual([false, true, null]);
  act(() => panelStore.onClose());
  expect(reached()).toEqual([true, null, null]);
});
