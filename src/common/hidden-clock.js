/*
 * Runs as a worker, as it stands here. Browsers stretch each pause of a hidden page to a second or more, but none of a
 * worker: this one tells the page when a pause is over.
 */
addEventListener('message', ({ data: { id, milliseconds } }) => {
  setTimeout(() => postMessage(id), milliseconds)
})
