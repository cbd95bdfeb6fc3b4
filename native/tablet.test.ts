import { setDevice } from './device/size'
import { visit } from './tour'

setDevice('tablet')

// Each split view, empty and filled.
visit(['Placeholder', 'Chat', 'PupilList', 'PupilDetails', 'PupilWorkoutDetails', 'EditServices'])
