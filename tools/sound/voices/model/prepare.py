"""Opens the speech model up: prepare.py FROM.onnx FOLDER
`plan.onnx` tells how long each phoneme lasts and on which melody, at a speed for each; `voice.onnx` speaks it, at a pitch for each moment."""
import sys
import onnx
from onnx import TensorProto, helper

model = onnx.load(sys.argv[1])
graph = model.graph


def renamed(old, new):
    """What others read as `old` they read as `new`."""
    for node in graph.node:
        for i, name in enumerate(node.input):
            if name == old:
                node.input[i] = new


speed = next(i for i in graph.input if i.name == "speed")
speed.type.tensor_type.shape.dim[0].dim_param = "phonemes"

HERTZ = "/encoder/F0_proj/Conv_output_0"  # 80 a second; about 0 where the voice rests
renamed(HERTZ, "sung")
maker = next(i for i, node in enumerate(graph.node) if HERTZ in node.output)
graph.node[maker].output[0] = "melody"
graph.node.insert(maker + 1, helper.make_node("Mul", ["melody", "pitch"], ["sung"], "sung"))
graph.input.append(helper.make_tensor_value_info("pitch", TensorProto.FLOAT, ["moments"]))
graph.output.append(helper.make_tensor_value_info("melody", TensorProto.FLOAT, [1, 1, "moments"]))

LENGTHS = "/encoder/Cast_output_0"  # in steps of 25 ms
renamed(LENGTHS, "lengths")
next(node for node in graph.node if LENGTHS in node.output).output[0] = "lengths"
graph.output.append(helper.make_tensor_value_info("lengths", TensorProto.INT64, [1, "phonemes"]))

del graph.value_info[:]
onnx.save(model, f"{sys.argv[2]}/voice.onnx")
plan = onnx.utils.Extractor(model).extract_model(["tokens", "style", "speed"], ["lengths", "melody"])
onnx.save(plan, f"{sys.argv[2]}/plan.onnx")
