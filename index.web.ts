// Brings the loader of the parts that `import()` names.
import 'expo'
import { storage } from '#/platform/storage'

// Stores restore themselves while their modules load, so their snapshots have to be there first.
storage.ready().then(() => import('./src/app/start'))
