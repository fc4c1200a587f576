/** Makes a function that runs its tasks one after the other. A failure rejects its own task only. */
export function createQueue() {
  let previous: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = previous.then(task);
    previous = result.catch(() => {});
    return result;
  };
}
